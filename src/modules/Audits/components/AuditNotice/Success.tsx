/*
 * Confirms a finished action with a heading, a sentence that ends in the given name, and the way
 * back to the list. Without `onRetry`, `BackToList` shows just its one button.
 */
import { Title, TitleTag } from '@/components/atoms/Title/Title'
import { ResultHeading } from '@/components/templates/ResultColumns/ResultHeading'
import { SuccessPage } from '@/components/templates/SuccessPage/SuccessPage'
import type { Label } from '@/helpers/hooks/useLabel'
import { BackToList } from './BackToList'

export const Success = ({ name, label }: { name: string; label: Label }) => (
  <SuccessPage>
    <ResultHeading tag={TitleTag.H1}>{label('Ref: Success title')}</ResultHeading>
    <Title tag={TitleTag.PARAGRAPH}>{`${label('Ref: Success text')}, ${name}`}</Title>
    <BackToList label={label} />
  </SuccessPage>
)
