import type { ReactNode } from 'react'
import { useNavigate } from 'react-router'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { SubmitButton } from '@/components/atoms/Form/SubmitButton'
import { Hint } from '@/components/atoms/Hint/Hint'
import { TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { Card } from '@/components/molecules/Card/Card'
import { IllustratedPage } from '@/components/templates/IllustratedPage/IllustratedPage'
import type { Label } from '@/helpers/hooks/useLabel'

interface FeedbackPageProps {
  intro?: ReactNode
  /** The sentence that says what the feedback is about. */
  sentence: ReactNode
  /** The fields that follow once the sentence is complete. */
  details: ReactNode
  illustration: ReactNode
  /** The path of the service request form, for users who want something fixed. */
  requestPath: string | undefined
  /** The submit button; undefined until the sentence is complete. */
  submit: { onClick: () => unknown; onRefused: () => void; disabled: boolean; loading: boolean } | undefined
  label: Label
}

/** The layout of both feedback forms that begin with a sentence. */
export function FeedbackPage(props: FeedbackPageProps) {
  const { intro, sentence, details, illustration, requestPath, submit, label } = props
  const navigate = useNavigate()
  const heading = (key: string) => ({
    tag: TitleTag.H2,
    size: TitleSize.HEADLINES,
    children: label(key),
  })
  return (
    <IllustratedPage
      title={label('Feedback')}
      hasBackLink={false}
      illustration={illustration}
      actions={
        (requestPath || submit) && (
          <>
            {requestPath && <Hint text={label('Ref: Hint')} />}
            {requestPath && (
              <Button look={ButtonLook.SECONDARY} onClick={() => navigate(requestPath)}>
                {label('Ref: Log Request')}
              </Button>
            )}
            {submit && (
              <SubmitButton look={ButtonLook.PRIMARY} {...submit}>
                {label('submit', { textTransform: 'capitalize' })}
              </SubmitButton>
            )}
          </>
        )
      }
    >
      {intro}
      <Card overTitle={heading('Ref: Share your opinion header')}>{sentence}</Card>
      {details && <Card overTitle={heading('Ref: Provide Description')}>{details}</Card>}
    </IllustratedPage>
  )
}
