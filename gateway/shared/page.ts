import { html } from 'hono/html'

/** A page for users outside the client. */
export const page = (title: string, content: unknown) =>
  html`<!doctype html>
    <html lang="en">
      <head>
        <meta name="viewport" content="width=device-width" />
        <title>${title}</title>
        <style>
          body {
            font: 1.1rem system-ui;
            max-width: 22rem;
            margin: 4rem auto;
            padding: 0 1rem;
          }
          input,
          button {
            font: inherit;
            display: block;
            box-sizing: border-box;
            width: 100%;
            margin: 1rem 0;
            padding: 0.6rem;
          }
        </style>
      </head>
      <body>
        <h1>${title}</h1>
        ${content}
      </body>
    </html>`
