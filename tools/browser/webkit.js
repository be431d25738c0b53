import { spawn } from "node:child_process";
import { once } from "node:events";
import { createServer } from "node:net";
import { setTimeout as pause } from "node:timers/promises";

/** However busy the machine is, what takes longer won't come. */
const patienceMillis = 60_000;
const attempts = 3;
const lookEveryMillis = 200;
const tapAndLeaveMillis = 300;

/** As the standard for driving browsers calls a reference to an element. */
const elementKey = "element-6066-11e4-a52e-4f735466cecf";

/** Without a desktop's services the browser would look for them, and wait. */
const withoutDesktop = {
  DBUS_SESSION_BUS_ADDRESS: "disabled:",
  GSETTINGS_BACKEND: "memory",
  GTK_USE_PORTAL: "0",
  NO_AT_BRIDGE: "1",
};

/** Like Chromium here, it reaches no server but this machine's: nobody answers at this port. */
const noServer = "127.0.0.1:9";
const proxy = {
  proxyType: "manual",
  httpProxy: noServer,
  sslProxy: noServer,
  noProxy: ["127.0.0.1", "localhost"],
};

/** @typedef {(method: string, path: string, content?: unknown) => Promise<any>} Ask */

async function freePort() {
  const server = createServer().listen(0, "127.0.0.1");
  await once(server, "listening");
  const { port } = /** @type {import("node:net").AddressInfo} */ (server.address());
  server.close();
  await once(server, "close");
  return port;
}

/** A screen that nobody sees; it chooses a free number and tells it. */
async function startDisplay() {
  const screen = spawn("Xvfb", ["-displayfd", "3", "-screen", "0", "800x1000x24", "-nolisten", "tcp"], {
    stdio: ["ignore", "ignore", "ignore", "pipe"],
  });
  const told = /** @type {import("node:stream").Readable} */ (screen.stdio[3]);
  const signal = AbortSignal.timeout(patienceMillis);
  const [number] = await once(told, "data", { signal }).catch((error) => {
    screen.kill();
    throw error;
  });
  return { name: `:${String(number).trim()}`, end: () => screen.kill() };
}

/** Now and then it hangs while it opens its window. @param {string} display */
async function startBrowser(display, attemptsLeft = attempts) {
  try {
    return await openWindow(display);
  } catch (error) {
    if (attemptsLeft <= 1) throw error;
    return startBrowser(display, attemptsLeft - 1);
  }
}

/** @param {string} display @returns {Promise<{ ask: Ask, end: () => void }>} */
async function openWindow(display) {
  const port = await freePort();
  // A group of its own, so that the browser's processes end with it.
  const driver = spawn("WebKitWebDriver", [`--port=${port}`], {
    detached: true,
    stdio: "ignore",
    // It speaks English, whatever this machine's language is.
    env: { ...process.env, ...withoutDesktop, LC_ALL: "C.UTF-8", DISPLAY: display },
  });
  const end = () => {
    try {
      process.kill(-Number(driver.pid), "SIGKILL");
    } catch {
      // It has ended already.
    }
  };
  /** @type {Ask} */
  const ask = async (method, path, content) => {
    const answer = await fetch(`http://127.0.0.1:${port}${path}`, {
      method,
      body: content === undefined ? undefined : JSON.stringify(content),
      signal: AbortSignal.timeout(patienceMillis),
    });
    const { value } = await answer.json();
    if (!answer.ok) throw new Error(`WebKit: ${value.error}, ${value.message} (${method} ${path})`);
    return value;
  };
  try {
    await until(() => ask("GET", "/status"));
    const { sessionId } = await ask("POST", "/session", { capabilities: { alwaysMatch: { proxy } } });
    return {
      end,
      ask: /** @type {Ask} */ (
        (method, path, content) => ask(method, `/session/${sessionId}${path}`, content)
      ),
    };
  } catch (error) {
    end();
    throw error;
  }
}

/**
 * Tries again until it works; the last error tells why it never did.
 * @template Result
 * @param {() => Promise<Result>} work
 * @returns {Promise<Result>}
 */
async function until(work) {
  const end = Date.now() + patienceMillis;
  for (;;) {
    try {
      return await work();
    } catch (error) {
      if (Date.now() > end) throw error;
      await pause(lookEveryMillis);
    }
  }
}

/** Runs in the page: the button that can be tapped and has this name. @param {string} name */
function findButton(name) {
  const named = [...document.querySelectorAll("button")].filter(
    (button) => (button.ariaLabel ?? button.textContent)?.trim() === name,
  );
  return named.findLast((button) => button.getClientRects().length > 0 && !button.closest("[inert]"));
}

/** Runs in the page: a transaction that reads waits for those that write. @param {() => void} done */
function readGame(done) {
  const opening = indexedDB.open("osrel-wilds");
  opening.onsuccess = () => {
    const reading = opening.result.transaction("values");
    reading.objectStore("values").count();
    reading.oncomplete = () => {
      opening.result.close();
      done();
    };
  };
}

/** WebKit, in which every browser of an iPhone shows its pages. */
export async function launchWebKit() {
  const display = await startDisplay();
  process.once("exit", display.end);
  // Whoever stops the tests stops these programs too.
  for (const signal of ["SIGHUP", "SIGINT", "SIGTERM"]) process.once(signal, () => process.exit(1));
  const browser = await startBrowser(display.name).catch((error) => {
    display.end();
    throw error;
  });
  process.once("exit", browser.end);
  const { ask } = browser;

  /** @param {string} name */
  const button = async (name) => {
    const script = `return (${findButton})(...arguments)`;
    const found = await ask("POST", "/execute/sync", { script, args: [name] });
    if (!found) throw new Error(`There is no button "${name}".`);
    return found[elementKey];
  };

  /** Adds to an error what the player would see. @template Result @param {() => Promise<Result>} work */
  const orTellPage = async (work) => {
    try {
      return await until(work);
    } catch (error) {
      const script = 'return location.href + " says:\\n" + document.body.innerText';
      const page = await ask("POST", "/execute/sync", { script, args: [] }).catch(String);
      throw new Error(`${error instanceof Error ? error.message : error}\n${page}`);
    }
  };

  return {
    /** @param {string} url */
    open: (url) => ask("POST", "/url", { url }),
    goBack: () => ask("POST", "/back", {}),
    /** @param {string} script runs in the page */
    run: (script) => ask("POST", "/execute/sync", { script, args: [] }),
    /** @param {string} name */
    waitForButton: (name) => orTellPage(() => button(name)),
    /** @param {string} name */
    tap: (name) => orTellPage(async () => ask("POST", `/element/${await button(name)}/click`, {})),
    /** Waits until the last tap is on disk; nobody taps and leaves more quickly. */
    async lastTapKept() {
      await pause(tapAndLeaveMillis);
      await ask("POST", "/execute/async", { script: `(${readGame})(arguments[0])`, args: [] });
    },
    async close() {
      await ask("DELETE", "").catch(() => {});
      browser.end();
      display.end();
    },
  };
}
