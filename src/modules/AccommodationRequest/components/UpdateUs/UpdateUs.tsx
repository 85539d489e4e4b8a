/*
 * Lets the user add a comment, with attachments, to an existing request. The request is loaded
 * first, because the heading and the `serviceRequestId` sent with the comment come from it.
 * `UpdateUsPage` collects the input and calls `send`, or `onMissingText`, which opens the popup
 * about the missing comment.
 */
import { MissingInfoPopup } from '@/components/molecules/MissingInfoPopup/MissingInfoPopup'
import { QueryPage } from '@/components/templates/QueryPage/QueryPage'
import { UpdateUsPage } from '@/components/templates/UpdateUsPage/UpdateUsPage'
import { ERROR_CODES } from '@/config/constants'
import { useToggle } from '@/helpers/hooks/useToggle'
import { toSentAttachments } from '@/helpers/images/toSentAttachments'
import { usePathParams } from '@/helpers/routing/RouteSwitch'
import { isNotFound } from '@/helpers/screenQuery'
import GenericErrorPage from '@/modules/Core/components/GenericErrorPage/GenericErrorPage'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { useCommentMutation, useGetAccommodationRequestDetailsQuery } from '../../api/accommodationRequestApi'
import { getRequestHeading } from '../../helpers/getRequestHeading'
import { getRequestPath } from '../../helpers/getRequestPath'
import { useAccommodationRequestTranslation } from '../../hooks/useAccommodationRequestTranslation'

/**
 * Defined outside the component, so the popup gets the same array on each render.
 */
const missingInfo = ['Comment']

export default function UpdateUs() {
  const label = useAccommodationRequestTranslation('UpdateUs')
  const { currentLanguageCode } = useLanguage()
  const { id } = usePathParams<'id'>()
  const query = useGetAccommodationRequestDetailsQuery({ id })
  const [sendComment] = useCommentMutation()
  const missingText = useToggle()
  const title = label('Ref: Update us')
  // The `key` makes React build the page anew for another id, so that a text typed for one request
  // can't end up with another. `send` returns the result of the mutation, which leaves the outcome
  // to `UpdateUsPage`. The "#" is the attachment id for files that bring their own content. A
  // request without a `serviceRequestId` sends an empty string, as the payload requires a text.
  return (
    <QueryPage
      query={query}
      title={title}
      notFound={isNotFound(query) && <GenericErrorPage errors={[ERROR_CODES.NOT_FOUND]} />}
    >
      {request => (
        <>
          <UpdateUsPage
            key={id}
            texts={{
              title,
              requestTitle: getRequestHeading(request, label, currentLanguageCode),
              question: label('Ref: Update us msg'),
              submit: label('Ref: Submit'),
            }}
            path={getRequestPath('UpdateUs', id)}
            conversationPath={getRequestPath('Details', id)}
            send={({ text, attachments, userName }) =>
              sendComment({
                id,
                serviceRequestId: request.serviceRequestId ?? '',
                comment: text,
                attachments: toSentAttachments(attachments, '#'),
                userName,
              })
            }
            onMissingText={missingText.toggleOn}
          />
          <MissingInfoPopup
            show={missingText.state}
            missingInfo={missingInfo}
            onDidDismiss={missingText.toggleOff}
            label={label}
          />
        </>
      )}
    </QueryPage>
  )
}
