// The game keeps process-wide state, so tests of one assembly never run side by side.
[assembly: Xunit.CollectionBehavior(DisableTestParallelization = true)]
