/*
 * Shows a success illustration and a check mark above the caller's content, within the usual page
 * template. The back button is off, and the navigation bar is hidden unless the caller asks for
 * it.
 */
import type { ReactNode } from 'react'
import { CheckCirclefillIcon } from '@/assets/icons/line/CheckCirclefillIcon'
import { DefaultSuccessIllustration } from '@/assets/illustrations/DefaultSuccessIllustration'
import { ResultColumns } from '../ResultColumns/ResultColumns'
import { RESULT_HEADING } from '../ResultColumns/ResultHeading'
import { SimplePage } from '../SimplePage/SimplePage'

interface SuccessPageProps {
  title?: string
  children?: ReactNode
  withNavBar?: boolean
  hideAllWidgets?: boolean
}

/** The last page of a flow that has succeeded. */
export function SuccessPage({
  title,
  children,
  withNavBar = false,
  hideAllWidgets = false,
}: SuccessPageProps) {
  // `headingId` is not used by `SimplePage` itself but passed on to `DefaultPage`. Without a
  // `title`, the title bar gets no caption.
  return (
    <SimplePage
      headingId={RESULT_HEADING}
      title={title}
      hasBackLink={false}
      withNavBar={withNavBar}
      hideAllWidgets={hideAllWidgets}
    >
      <ResultColumns illustration={<DefaultSuccessIllustration />}>
        <CheckCirclefillIcon width={72} height={72} className="icon_success_filled halo" />
        {children}
      </ResultColumns>
    </SimplePage>
  )
}
