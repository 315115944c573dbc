/// <summary>The records of landscapes along the line.</summary>
public class HomeTrainSceneGroupFactory : FactoryBase;
