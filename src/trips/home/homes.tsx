import type { ScreenProps } from '@/core/navigation/navigation';
import { limited, limitedByProvinces, openMonth, standard } from './rules';
import { TripHome } from './TripHome';

// The home of trips as each edition has it.

export const HomeBusiness = (props: ScreenProps) => <TripHome {...props} edition={standard} />;
export const HomeBusinessTRK = (props: ScreenProps) => <TripHome {...props} edition={limited} />;
export const DEVHomeBusiessTRK = (props: ScreenProps) => <TripHome {...props} edition={openMonth} />;
export const HomeBusinessHBN = HomeBusinessTRK;
export const HomeBusinessJWP = (props: ScreenProps) => <TripHome {...props} edition={limitedByProvinces} />;
export const HomeBusinessJorvek = HomeBusinessTRK;
export const HomeBusinessKembly = HomeBusinessTRK;
export const HomeBusinessNRL = HomeBusinessTRK;
export const HomeBusinessBellun = HomeBusinessTRK;
export const HomeBusinessGarvo = HomeBusinessJWP;
export const HomeBusinessLumora = HomeBusinessTRK;
export const HomeBusinessWendal = HomeBusinessTRK;
