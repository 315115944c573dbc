namespace QV.Core.Threader.Protocol;

/// <summary>Runs before a cycle's work; returns true to skip this cycle.</summary>
public delegate bool ThreadPrevOperation();

/// <summary>A cycle's work; returns whether it succeeded.</summary>
public delegate bool ThreadCurOperation();

/// <summary>Runs after a cycle's work; returns true to run another cycle.</summary>
public delegate bool ThreadNextOperation(bool succeed);
