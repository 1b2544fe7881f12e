import { useEffect, useState } from 'react';

/** The longest pause between the two presses of a double tap or click. */
const DOUBLE_PRESS = 500;

/** A step `isNew` for as long as a press may still be meant for the one before. */
export function useStep(first: number) {
  const [step, setStep] = useState(first);
  const [seenStep, setSeenStep] = useState(first);

  useEffect(() => {
    const timer = setTimeout(() => setSeenStep(step), DOUBLE_PRESS);
    return () => clearTimeout(timer);
  }, [step]);

  return { step, setStep, isNew: step !== seenStep };
}
