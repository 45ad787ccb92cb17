/** The look of a field of the onboarding, ticked off once it is filled in: `{...textField(form.text('city'))}`. */
export const textField = <Field extends { value: string; error?: string }>(field: Field) => ({
  withMaterialDesign: true,
  isValidInput: field.value !== '' && !field.error,
  ...field,
});
