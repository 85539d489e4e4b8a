import type { ComponentProps } from 'react'
import { NoticeType } from '@/components/templates/NoticePage/NoticePage'
import type { Label } from '@/helpers/hooks/useLabel'
import { HomeNotice } from '../HomeNotice/HomeNotice'

interface ThankYouPageProps extends Pick<ComponentProps<typeof HomeNotice>, 'next'> {
  /** The caller's texts, with what was sent in "Ref: Body". */
  label: Label
  /** The key of the text that leads home. */
  homeKey?: string
}

/** Thanks for what the user has sent. */
export function ThankYouPage({ label, homeKey = 'Go to home', next }: ThankYouPageProps) {
  const title = label('thank you', { textTransform: 'capitalize' })
  return (
    <HomeNotice
      type={NoticeType.SUCCESS}
      title={title}
      tabTitle={title}
      content={label('Ref: Body')}
      buttonLabel={label(homeKey, { textTransform: 'capitalize' })}
      next={next}
    />
  )
}
