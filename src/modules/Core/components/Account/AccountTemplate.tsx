import type { ReactNode } from 'react'
import { AccountIllustration } from '@/assets/illustrations/AccountIllustration'
import { ActionsBar } from '@/components/templates/ActionsBar/ActionsBar'
import { Column } from '@/components/templates/Column/Column'
import { Container } from '@/components/templates/Container/Container'
import { SimplePage } from '@/components/templates/SimplePage/SimplePage'

interface AccountTemplateProps {
  title: string
  hasBackLink?: boolean
  /** On a wide window the buttons of a form stay with its fields. */
  isForm?: boolean
  actions: ReactNode
  children: ReactNode
}

/** What the pages of the account share. */
export const AccountTemplate = ({ title, hasBackLink, isForm, actions, children }: AccountTemplateProps) => (
  <SimplePage title={title} hasBackLink={hasBackLink}>
    <Container>
      <Column.Main>{children}</Column.Main>
      <Column.Complementary>
        <AccountIllustration />
      </Column.Complementary>
      <ActionsBar.Static inMainColumn={isForm}>{actions}</ActionsBar.Static>
    </Container>
  </SimplePage>
)
