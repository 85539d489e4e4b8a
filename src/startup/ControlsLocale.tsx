import type { ReactNode } from 'react'
import { I18nProvider } from 'react-aria-components/I18nProvider'
import { toLocale } from '@/helpers/dateTime'
import { useAppSelector } from '@/store/hooks'

/** Gives the controls (calendars, sliders) the client's language; by default they use the browser's. */
export function ControlsLocale({ children }: { children: ReactNode }) {
  const languageCode = useAppSelector(state => state.Shared.language.currentLanguageCode)
  return <I18nProvider locale={toLocale(languageCode)}>{children}</I18nProvider>
}
