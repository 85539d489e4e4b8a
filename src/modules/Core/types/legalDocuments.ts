export interface LegalDocument {
  id: string
  type: { name?: string; value?: number }
  version?: string
  publishedDate?: string
  geolocationCode?: string
  language?: { id: string; name: string }
}

export interface LegalAcknowledgement {
  documentId: string
  acknowledgedOn: string
  type: { value?: number }
}

/** `data` is the document's HTML in UTF-8, encoded as base64. */
export interface LegalDocumentBody {
  id: string
  mimetype: string
  data: string
}
