/** The phone reads QR codes itself. */
export {};
