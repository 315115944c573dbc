/// <summary>The records of what passes by outside the windows.</summary>
public class HomeTrainSceneFactory : FactoryBase;
