import type { ReactNode } from 'react'
import { I18nProvider } from 'react-aria-components/I18nProvider'
import { toLocale } from '@/helpers/dateTime'
import { useAppSelector } from '@/store/hooks'

/** Has the controls speak the client's language; by themselves they would follow the browser's. */
export function ControlsLocale({ children }: { children: ReactNode }) {
  const languageCode = useAppSelector(state => state.Shared.language.currentLanguageCode)
  return <I18nProvider locale={toLocale(languageCode)}>{children}</I18nProvider>
}
