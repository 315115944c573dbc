namespace Plume;

/// <summary>Fills a cell: its view table and the number of the item that it shows, from 1.</summary>
public delegate void CallParamWithTableAndInt(ScriptTable? table, int index);
