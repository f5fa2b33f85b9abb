/** The table that the text of a payslip message stands for. */
export const rowsOf = (body: string) =>
  body.split('</br>').map((row) => {
    const [label = '', value = ''] = row.split('<p>');
    return { label, value };
  });
