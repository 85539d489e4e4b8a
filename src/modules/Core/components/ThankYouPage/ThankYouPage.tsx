import type { ComponentProps } from 'react'
import { NoticeType } from '@/components/templates/NoticePage/NoticePage'
import type { Label } from '@/helpers/hooks/useLabel'
import { HomeNotice } from '../HomeNotice/HomeNotice'

interface ThankYouPageProps extends Pick<ComponentProps<typeof HomeNotice>, 'next'> {
  /** Finds the caller's texts. "Ref: Body" tells what was sent. */
  label: Label
  /** The text key of the button to the home page. */
  homeKey?: string
}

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
