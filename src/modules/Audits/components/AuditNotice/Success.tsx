import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { SuccessPage } from '@/components/templates/SuccessPage/SuccessPage'
import type { Label } from '@/helpers/hooks/useLabel'
import { BackToList } from './BackToList'

/** The end of an audit that was answered. */
export const Success = ({ name, label }: { name: string; label: Label }) => (
  <SuccessPage>
    <Title tag={TitleTag.H1} size={TitleSize.HEADLINES}>
      {label('Ref: Success title')}
    </Title>
    <Title tag={TitleTag.PARAGRAPH}>{`${label('Ref: Success text')}, ${name}`}</Title>
    <BackToList label={label} />
  </SuccessPage>
)
