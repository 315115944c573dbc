/// <summary>Plays the story, one paragraph after another.</summary>
public class PlotManager : ManagerBase;
