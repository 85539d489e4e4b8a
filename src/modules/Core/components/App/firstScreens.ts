import { lazyScreen } from '@/helpers/lazyScreen'

/** The pages that most visits begin with. */
export const HomePage = lazyScreen(() => import('../HomePage/HomePage'))
export const LoginPage = lazyScreen(() => import('../LoginPage/LoginPage'))
