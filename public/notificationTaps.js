/** Part of the game's worker: a tap on a notification brings the player back to the game. */
addEventListener("notificationclick", (event) => {
  event.notification.close();
  event.waitUntil(openGame());
});

async function openGame() {
  const [game] = await clients.matchAll({ type: "window", includeUncontrolled: true });
  await (game ? game.focus() : clients.openWindow("./"));
}
