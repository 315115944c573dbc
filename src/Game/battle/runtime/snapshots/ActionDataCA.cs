/// <summary>The record of all that actions share; it says nothing.</summary>
public class ActionDataCA : CABase;
