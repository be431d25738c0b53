// The game has left, so that nothing keeps its old worker: the new one takes over, and gives the new game.
async function goOn() {
  const registration = await navigator.serviceWorker?.getRegistration();
  if (registration?.waiting) setTimeout(goOn, 50);
  else location.replace("./");
}
goOn();
