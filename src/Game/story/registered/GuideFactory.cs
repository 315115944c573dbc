/// <summary>The records of what the player is shown on the main screen.</summary>
public class GuideFactory : FactoryBase;
