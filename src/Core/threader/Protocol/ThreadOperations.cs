namespace QV.Core.Threader.Protocol;

/// <summary>Comes before a cycle's work; true means that this cycle only waits.</summary>
public delegate bool ThreadPrevOperation();

/// <summary>A cycle's work; gives whether it succeeded.</summary>
public delegate bool ThreadCurOperation();

/// <summary>Comes after a cycle's work; true means another cycle.</summary>
public delegate bool ThreadNextOperation(bool succeed);
