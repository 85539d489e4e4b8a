/*
 * Presents a short summary of the privacy policy with two ways on: continue, which acknowledges at
 * once, or open the full text. The component keeps no state of its own. `LegalDocsPage` passes in
 * both actions and the result of sending, and replaces this page when the full text is wanted.
 */
import { TermsAndConditionsIllustration } from '@/assets/illustrations/TermsAndConditionsIllustration'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { Card } from '@/components/molecules/Card/Card'
import { SendingFailed } from '@/components/molecules/SendingFailed/SendingFailed'
import { IllustratedPage } from '@/components/templates/IllustratedPage/IllustratedPage'
import { PAGE_HEADING } from '@/components/templates/TitleBar/TitleBarNavigation'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'

interface IntroductionProps {
  /**
   * Called directly by the first button, so opening the full text is not a condition for it.
   */
  acknowledge: () => unknown
  /**
   * Switches a state in the parent and not the route, so the address stays the same.
   */
  showLegalDocsPage: () => void
  /**
   * While this is true, a notice stands above the summary. The buttons remain, so the user can
   * send again without leaving the page.
   */
  hasFailed: boolean
  dismissFailure: () => void
}

/** A summary of the privacy policy, with a button that opens the full text. */
export function PrivacyPolicyIntroductionPage({
  acknowledge,
  showLegalDocsPage,
  hasFailed,
  dismissFailure,
}: IntroductionProps) {
  const label = useCoreTranslation('PrivacyPolicyIntroductionPage')
  // The template receives a title for the tab but none for the page, so the heading is rendered
  // among the children, with the id `PAGE_HEADING`.
  return (
    <IllustratedPage
      tabTitle={label('Ref: Privacy Policy Title')}
      hasBackLink={false}
      withNavBar={false}
      hideAllWidgets
      illustration={<TermsAndConditionsIllustration />}
      areActionsInMain
      actions={
        <>
          <Button onClick={acknowledge}>{label('Ref: Continue')}</Button>
          <Button look={ButtonLook.TERTIARY} onClick={showLegalDocsPage}>
            {label('Ref: Read Privacy Policy')}
          </Button>
        </>
      }
    >
      <Title id={PAGE_HEADING} tag={TitleTag.H1} size={TitleSize.HEADLINES}>
        {label('Ref: Privacy Policy Title')}
      </Title>
      {hasFailed && <SendingFailed onDismiss={dismissFailure} />}
      <Card>{label('Ref: Privacy Policy Body')}</Card>
    </IllustratedPage>
  )
}
