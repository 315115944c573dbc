global using Engine;
global using R.MapEvent;
global using R;
global using static Engine.Life;
global using tarn.home;
