/** Converts the text of a payslip message to the rows of a table. */
export const rowsOf = (body: string) =>
  body.split('</br>').map((row) => {
    const [label = '', value = ''] = row.split('<p>');
    return { label, value };
  });
