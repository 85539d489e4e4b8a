/** Opens the notifications from the home page, or goes back. Returns the milliseconds until the page shows. */
const changeRoute = (page, title, isBack) =>
  page.evaluate(
    async ([title, isBack]) => {
      const start = performance.now()
      if (isBack) history.back()
      else document.querySelector('a[href="/notifications"]').click()
      while (!document.title.startsWith(title)) await new Promise(requestAnimationFrame)
      return performance.now() - start
    },
    [title, isBack],
  )

export const openNotifications = page => changeRoute(page, 'Notifications', false)
export const goBackHome = page => changeRoute(page, 'Home', true)
