namespace tarn.home;

/// <summary>An animal in the coaches.</summary>
public class HomePet(HomePetCA ca) : HomeCharacter(ca);

/// <summary>An animal that lives in the coaches.</summary>
public class HomePetCA : HomeCharacterCA
{
    public int produceNum;
    public string name = "", iconPath = "", des = "";
    public int PetMood, PetFoodInt;
    public List<FavorabilityFVO> Favorability = [];
}

/// <summary>What an animal brings for its food.</summary>
public class FavorabilityFVO
{
    public FactoryOrder id = new();
    public int num;
    public int weight;
}
