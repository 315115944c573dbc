/// <summary>The records of: home train scene.</summary>
public class HomeTrainSceneFactory : FactoryBase;
