export const ManageNotify = () => null;
