import "../../src/app/main";

/** Names of rules, as in `npm run console`: `page.evaluate(() => game.openCard("SettingsMenu"))`. */
const modules = import.meta.glob<Record<string, unknown>>(
  ["../../src/**/*.ts", "../../src/app/screens.tsx", "!**/*.test.ts", "!**/*.d.ts", "!**/device/browser/**"],
  { eager: true },
);

const game = {};
for (const module of Object.values(modules)) {
  for (const name of Object.keys(module)) {
    // Read at each use: some exports, like the device, get their value later.
    Object.defineProperty(game, name, { configurable: true, get: () => module[name] });
  }
}
Object.assign(globalThis, { game });
