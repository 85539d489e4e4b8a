// In old JavaScript, because it has to run in the browsers that it rejects.
;(function () {
  function refuse() {
    var isInternetExplorer = /Trident|MSIE/.test(navigator.userAgent)
    document.getElementById('description').textContent = isInternetExplorer
      ? 'For your security, Internet Explorer is not supported.'
      : 'Your browser is not supported.'
    document.getElementById('fallback').style.display = 'flex'
  }
  var probe = document.createElement('script')
  probe.src = '/asyncFunctions.js'
  probe.onload = function () {
    if (!window.hasAsyncFunctions) refuse()
  }
  document.head.appendChild(probe)
})()
