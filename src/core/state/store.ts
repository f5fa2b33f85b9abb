import { combineReducers, configureStore as createStore } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import { lightMode, type Palette } from '@/Themes/palettes';
import { reducer } from './reducer';
import type { GAppState } from './types';

export const configureStore = () =>
  createStore({
    reducer: combineReducers({ GAppState: reducer }),
    // The remaining default allows asynchronous action creators. The checks are off because they would walk through
    // whole store lists at every action.
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false, actionCreatorCheck: false }),
    devTools: false,
  });

export type AppStore = ReturnType<typeof configureStore>;
export type AppDispatch = AppStore['dispatch'];

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();

/** A part of the shared state; the view is drawn again when that part changes. */
export const useAppState = <Part>(select: (state: GAppState) => Part): Part =>
  useSelector((state: { GAppState: GAppState }) => select(state.GAppState));

/** The palette in use. */
export const useColors = (): Palette =>
  useAppState((state) => (state.appcolor.dark ? (state.appcolor as Palette) : lightMode));
