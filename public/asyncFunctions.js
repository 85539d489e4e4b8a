// Browsers without async functions fail to parse this file.
async function probe() {}
window.hasAsyncFunctions = true
