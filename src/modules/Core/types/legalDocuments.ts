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

/** One document; `data` is the Base64 of its HTML in UTF-8. */
export interface LegalDocumentBody {
  id: string
  mimetype: string
  data: string
}
