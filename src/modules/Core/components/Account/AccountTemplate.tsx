import type { ReactNode } from 'react'
import { AccountIllustration } from '@/assets/illustrations/AccountIllustration'
import { IllustratedPage } from '@/components/templates/IllustratedPage/IllustratedPage'

interface AccountTemplateProps {
  title: string
  hasBackLink?: boolean
  /** In wide windows, the buttons of a form stay below its fields. */
  isForm?: boolean
  actions: ReactNode
  children: ReactNode
}

export const AccountTemplate = ({ isForm, ...page }: AccountTemplateProps) => (
  <IllustratedPage
    {...page}
    illustration={<AccountIllustration />}
    areActionsInMain={isForm}
    areActionsStatic
  />
)
