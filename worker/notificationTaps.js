/** Part of the game's worker: a tap on a notification brings the player back to the game. */
addEventListener("notificationclick", (event) => {
  event.notification.close();
  event.waitUntil(openGame());
});

async function openGame() {
  const pages = await clients.matchAll({ type: "window", includeUncontrolled: true });
  // The host may have other pages.
  const game = pages.find(({ url }) => new URL(".", url).href === registration.scope);
  await (game ? game.focus() : clients.openWindow("./"));
}
