import type { ReactNode } from 'react'
import { AccountIllustration } from '@/assets/illustrations/AccountIllustration'
import { IllustratedPage } from '@/components/templates/IllustratedPage/IllustratedPage'

interface AccountTemplateProps {
  title: string
  hasBackLink?: boolean
  /** On a wide window the buttons of a form stay with its fields. */
  isForm?: boolean
  actions: ReactNode
  children: ReactNode
}

/** What the pages of the account share. */
export const AccountTemplate = ({ isForm, ...page }: AccountTemplateProps) => (
  <IllustratedPage
    {...page}
    illustration={<AccountIllustration />}
    areActionsInMain={isForm}
    areActionsStatic
  />
)
