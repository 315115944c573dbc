global using Engine;
global using R;
global using R.MapEvent;
global using tarn.home;
global using static Engine.Life;
