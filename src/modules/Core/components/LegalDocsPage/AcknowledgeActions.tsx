/*
 * Offers the way to acknowledge the legal documents, in a form that depends on the device. On the
 * web it is a single button. In the phone app a checkbox unlocks the submit button, and a link
 * leads to the privacy policy. Both buttons call the `acknowledge` function of the parent, which
 * does the sending.
 */
import { useState } from 'react'
import { generatePath } from 'react-router'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Checkbox } from '@/components/atoms/Checkbox/Checkbox'
import { SubmitButton } from '@/components/atoms/Form/SubmitButton'
import { Link } from '@/components/atoms/Link/Link'
import { bridge } from '@/native'
import { legalDocType, pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'

/**
 * The legal documents page shows the terms of use in the phone app, so this link is how the reader
 * gets to the other document that is being accepted.
 */
const privacyPolicy = generatePath(pagePaths.LegalDoc, {
  document_type: legalDocType.PRIVACY_POLICY,
  version: 'current',
})

/** In the phone app the user accepts both documents with a checkbox; on the web, continuing is enough. */
export function AcknowledgeActions({ acknowledge }: { acknowledge: () => unknown }) {
  const label = useCoreTranslation('LegalDocsPage')
  const [isAccepted, setIsAccepted] = useState(false)
  // This return has to stay below the hooks, since React needs them to run in the same order on
  // every render.
  if (!bridge.isNative()) {
    return (
      <Button fullWidth onClick={acknowledge}>
        {label('Continue', { textTransform: 'capitalize' })}
      </Button>
    )
  }
  // Clearing the checkbox locks the submit button again, because its look and its `disabled` state
  // both follow `isAccepted`.
  return (
    <>
      <Checkbox
        id="acknowledge-legal-docs"
        inputLabel={label('Ref: Acknowledge legal docs')}
        checked={isAccepted}
        aria-required
        onClick={(_event, { checked }) => setIsAccepted(checked)}
      />
      <p>
        {label('Ref: Read and understood')}
        <Link to={privacyPolicy}>{label('Ref: The privacy Policy', { textTransform: 'capitalize' })}</Link>
      </p>
      <SubmitButton
        look={isAccepted ? ButtonLook.PRIMARY : ButtonLook.SECONDARY}
        disabled={!isAccepted}
        fullWidth
        onClick={acknowledge}
      >
        {label('Ref: I agree', { textTransform: 'capitalize' })}
      </SubmitButton>
    </>
  )
}
