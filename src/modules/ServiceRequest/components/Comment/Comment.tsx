/*
 * Page on which a user adds a comment to one service request. `RequestQueryPage` takes the query
 * for the request and hands its display title to `UpdateUsPage`, whose `send` passes text, files
 * and user name on to the comment mutation. The id from the path selects the request, builds both
 * paths and addresses the comment.
 */
import { UpdateUsPage } from '@/components/templates/UpdateUsPage/UpdateUsPage'
import { decodeCharacterReferences } from '@/helpers/decodeCharacterReferences'
import { toSentAttachments } from '@/helpers/images/toSentAttachments'
import { usePathParams } from '@/helpers/routing/RouteSwitch'
import { useServiceRequestCommentMutation } from '../../api/serviceRequestTolvApi'
import { getRequestPath } from '../../helpers/getRequestPath'
import { useServiceRequest } from '../../hooks/useServiceRequest'
import { useServiceRequestTranslation } from '../../hooks/useServiceRequestTranslation'
import { RequestQueryPage } from '../RequestQueryPage/RequestQueryPage'

export default function Comment() {
  const label = useServiceRequestTranslation('Comment')
  const { id } = usePathParams<'id'>()
  const [sendComment] = useServiceRequestCommentMutation()
  const title = label('Ref: Page title')
  // `key={id}` mounts the form anew for another request, so that component state from one doesn't
  // carry over to the next.
  return (
    <RequestQueryPage query={useServiceRequest(id)} title={title}>
      {({ displayTitle }) => (
        <UpdateUsPage
          key={id}
          texts={{
            title,
            requestTitle: decodeCharacterReferences(displayTitle),
            question: label('Ref: please update us with details'),
            submit: label('submit', { textTransform: 'capitalize' }),
          }}
          path={getRequestPath('Comment', id)}
          conversationPath={getRequestPath('Details', id)}
          send={({ text, attachments, userName }) =>
            sendComment({
              serviceRequestId: id,
              commentBody: text,
              userName,
              images: toSentAttachments(attachments, 'id'),
            })
          }
        />
      )}
    </RequestQueryPage>
  )
}
