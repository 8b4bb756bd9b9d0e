/** Telling the user about a failed save is the page's business; the form only stays as it is. */
export function submitQuietly(form: { submitForm: () => Promise<void> }): void {
  form.submitForm().catch((error: unknown) => console.warn('The form was not submitted', error))
}
