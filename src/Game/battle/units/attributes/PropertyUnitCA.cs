/// <summary>The record of all attributes; it says nothing.</summary>
public class PropertyUnitCA : CABase;
