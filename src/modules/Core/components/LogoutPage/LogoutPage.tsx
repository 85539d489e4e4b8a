/*
 * A bare page with nothing but the button that logs out.
 */
import { LogoutButton } from '../LogoutButton/LogoutButton'
import styles from './LogoutPage.module.css'

export default function LogoutPage() {
  return (
    <main className={styles.page}>
      <LogoutButton />
    </main>
  )
}
