/// <summary>The record of all snapshots; it says nothing.</summary>
public class SnapshotCA : CABase;
