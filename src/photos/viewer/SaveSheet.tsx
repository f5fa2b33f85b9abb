import { useEffect, useState } from 'react';
import { ActivityIndicator, Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg from 'react-native-svg';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps, showSheet } from '@/components/sheets/sheets';
