// Older versions come here to update: once their page has gone, the new worker takes over and gives the new game.
async function goOn() {
  const registration = await navigator.serviceWorker?.getRegistration();
  if (registration?.waiting) setTimeout(goOn, 50);
  else location.replace("./");
}
goOn();
