import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  todolist: () => require('./HomeTodoList').HomeTodoList,
  alltodolist: () => require('./AllTodoList').AllTodoList,
};
