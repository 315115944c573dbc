@echo off
cd /d "%~dp0"
dotnet build -c Release --nologo -v q benchmarks || exit /b 1
dotnet benchmarks\bin\Release\net10.0\bench.dll %*
