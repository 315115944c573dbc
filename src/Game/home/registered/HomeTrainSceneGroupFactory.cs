/// <summary>The records of: home train scene group.</summary>
public class HomeTrainSceneGroupFactory : FactoryBase;
