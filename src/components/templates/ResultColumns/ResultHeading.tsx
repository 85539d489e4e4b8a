import type { ReactNode } from 'react'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'

export const RESULT_HEADING = 'result-heading'

interface ResultHeadingProps {
  tag?: TitleTag
  children: ReactNode
  'data-testid'?: string
}

/** The heading of a result page. By its id, it also labels the `<main>` element. */
export const ResultHeading = ({ tag = TitleTag.H2, ...props }: ResultHeadingProps) => (
  <Title {...props} id={RESULT_HEADING} tag={tag} size={TitleSize.HEADLINES} />
)
