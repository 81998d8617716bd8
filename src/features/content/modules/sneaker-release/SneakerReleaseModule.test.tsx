/*
 * Checks that an open calendar moves a release from one tab to the other once its time has come.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { testApp } from '@/testing/app';
import { drawScreens } from '@/testing/screens';
import { calendarOf, SneakerReleaseModel } from './model';
import { SneakerReleaseModule } from './SneakerReleaseModule';

/**
 * The time is in UTC, so the test doesn't depend on the time zone of the machine.
 */
const RELEASE = { image: '/shoe.jpg', productName: 'Skim Glide', releaseDate: '2027-07-14T14:00Z' };
const CALENDAR = calendarOf('calendar', [SneakerReleaseModel(RELEASE)]);
const Calendar = () => <SneakerReleaseModule module={CALENDAR} />;

// Runs even after a failure, so the fake date can't leak into another test.
afterEach(() => {
  vi.useRealTimers();
});

test('a sneaker moves to the released ones at its time, while the calendar is open', () => {
  // Only Date is faked, and timers keep running normally. The clock starts 30 seconds before the
  // release.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2027-07-14T13:59:30Z') });
  drawScreens(testApp().store, { Calendar });
  screen.getByText('Skim Glide');

  vi.setSystemTime(new Date('2027-07-14T14:00:30Z'));
  // Void drops the boolean from dispatchEvent, so that act gets a callback without a result.
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
  expect(screen.queryByText('Skim Glide')).toBeNull();
  fireEvent.click(screen.getByRole('tab', { name: 'Released' }));
  screen.getByText('Skim Glide');
});
