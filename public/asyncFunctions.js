// Browsers that don't know asynchronous functions can't read this file.
async function probe() {}
window.hasAsyncFunctions = true
