const FILES = 'attachments_'

/** The names of a question's other fields. The name of the answer's own field is the question's id. */
export const getCommentField = (questionId: string) => `comment_${questionId}`
export const getFilesField = (questionId: string) => FILES + questionId

export const isFilesField = (name: string) => name.startsWith(FILES)
