import TestPopupsPage from '../../ui/testPopups/TestPopupsPage';

/** For testers: every popup of the app with sample data. */
export default function PopupsPage() {
  return <TestPopupsPage />;
}
